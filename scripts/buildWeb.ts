import { buildWeb } from './build';

process.exit(buildWeb() ? 0 : 1);
