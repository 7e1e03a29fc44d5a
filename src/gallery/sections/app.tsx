/** The app itself, to be tried with large letters: `/gallery?section=app&letters=2`. */
export { App as default } from '@/app/App';
