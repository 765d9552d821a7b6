import { buildWeb } from './build';

console.log('› Building the app (about half a minute after a change)');
if (!buildWeb()) {
  console.error('✗ The app could not be built; the reason stands above.');
  process.exit(1);
}
console.log('› Starting the local service');
import('../service/main').catch((error) => {
  // Ctrl+C ends what translates the code a moment before this process, and nobody needs to hear of that.
  setTimeout(() => {
    throw error;
  }, 100);
});
