// The engine is static, one game a process, so no two tests run side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
