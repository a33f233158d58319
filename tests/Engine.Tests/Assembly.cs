// The engine is static, and a process holds only one game, so no two tests may run at the same time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
