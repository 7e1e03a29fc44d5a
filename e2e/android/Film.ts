import { Emitter } from './Emitter.ts';

/** A film that is over as soon as it plays. */
export class Film extends Emitter {
  play() {
    setTimeout(() => this.emit('playToEnd'));
  }
  replay() {
    this.play();
  }
}
