import { exitCode, runExpo } from './expo';

exitCode(runExpo('export', '--platform', 'all', '--output-dir', 'dist/release')).then(process.exit);
