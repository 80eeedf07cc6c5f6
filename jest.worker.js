// Jest gives a worker half a second to end, and Node.js needs about that long to free its heap. Calling `exit` skips
// that. `beforeExit` fires only when nothing is pending, so Jest still reports a forgotten timer.
if (process.send) process.once('beforeExit', () => process.exit());
