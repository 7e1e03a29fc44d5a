/** The app itself, to try it with a large system font: `/gallery?section=app&letters=2`. */
export { App as default } from '@/app/App';
