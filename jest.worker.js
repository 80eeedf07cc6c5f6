// Jest gives a worker half a second to end, and Node.js needs about that long to take its heap apart. This skips it;
// the event comes only when nothing is left to wait for, so a forgotten timer is still reported.
if (process.send) process.once('beforeExit', () => process.exit());
