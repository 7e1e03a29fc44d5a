import { dayOf } from './calendar.ts';

type Job = { at: number; work: () => void };

/** The bank's time. It runs on from wherever it was set, and does what was planned on the way there. */
export class Clock {
  #offset = 0;
  #jobs: Job[] = [];
  /** While a planned job runs, it is the time it was planned for. */
  #jobTime: number | undefined;

  now() {
    return new Date(this.#jobTime ?? Date.now() + this.#offset);
  }

  /** The calendar day in Buenos Aires, "2025-03-10". */
  today() {
    return dayOf(this.now());
  }

  /** Only forward: what has happened stands in the books. An earlier day takes a new bank. */
  set(moment: Date) {
    this.#offset = moment.getTime() - Date.now();
    this.runDue();
  }

  /** Plans work. It may plan more, and is done before any call that comes after its time. */
  at(moment: Date, work: () => void) {
    this.#jobs.push({ at: moment.getTime(), work });
  }

  after(ms: number, work: () => void) {
    this.at(new Date(this.now().getTime() + ms), work);
  }

  /** Nobody sees the bank but by a call, so due work needs no timer: it is done before each call. */
  runDue() {
    const now = this.now().getTime();
    for (;;) {
      this.#jobs.sort((a, b) => a.at - b.at);
      const job = this.#jobs[0];
      if (!job || job.at > now) return;
      this.#jobs.shift();
      this.#jobTime = job.at;
      try {
        job.work();
      } catch (error) {
        console.error('Planned work of the practice bank failed:', error);
      } finally {
        this.#jobTime = undefined;
      }
    }
  }
}
