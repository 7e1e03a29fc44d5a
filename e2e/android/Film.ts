import { Emitter } from './Emitter.ts';

/** A fake video player, whose video ends as soon as it plays. */
export class Film extends Emitter {
  play() {
    setTimeout(() => this.emit('playToEnd'));
  }
  replay() {
    this.play();
  }
}
