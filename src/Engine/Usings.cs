// The engine is one vocabulary: every project that builds on it compiles this file too.
