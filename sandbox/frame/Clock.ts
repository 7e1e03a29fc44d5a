import { dayOf } from './calendar.ts';

type Job = { at: number; work: () => void };

/** The bank's clock. When its time is set, it runs the jobs planned until then, and goes on from there. */
export class Clock {
  #offset = 0;
  #jobs: Job[] = [];
  /** The time for which the running job was planned: `now` returns it meanwhile. */
  #jobTime: number | undefined;

  now() {
    return new Date(this.#jobTime ?? Date.now() + this.#offset);
  }

  /** Returns today's date in Buenos Aires, as "2025-03-10". */
  today() {
    return dayOf(this.now());
  }

  /** Sets the time. Use it only to go forward, since bookings stay: for an earlier day, open a new `Bank`. */
  set(moment: Date) {
    this.#offset = moment.getTime() - Date.now();
    this.runDue();
  }

  /** Plans a job, which may plan others. It is done before the first call after its time. */
  at(moment: Date, work: () => void) {
    this.#jobs.push({ at: moment.getTime(), work });
  }

  after(ms: number, work: () => void) {
    this.at(new Date(this.now().getTime() + ms), work);
  }

  /** Does all jobs that are due. It runs before each call, so jobs need no timers. */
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
