export { readJson } from './browser/readJson';
