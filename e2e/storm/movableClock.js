/**
 * Runs in the page before all else. `passTime` puts the page's clock forward: what has become due by
 * then happens at once, as on a device that wakes up. A page that is loaded again keeps its time.
 */
(() => {
  const { setTimeout: start, clearTimeout: stop, requestAnimationFrame: draw } = window;
  const pageNow = performance.now.bind(performance);
  const worldNow = Date.now;
  const timers = new Map();
  let aheadMs = Number(window.name);
  let lastId = 0;

  performance.now = () => pageNow() + aheadMs;
  Date.now = () => worldNow() + aheadMs;
  window.Date = new Proxy(Date, {
    construct: (RealDate, given, asked) =>
      Reflect.construct(RealDate, given.length > 0 ? given : [RealDate.now()], asked),
  });
  window.requestAnimationFrame = (callback) => draw((time) => callback(time + aheadMs));

  const arm = (timer) => {
    timer.running = start(timer.ring, Math.max(timer.dueAt - performance.now(), 0));
  };
  const add = (callback, ms, given, repeats) => {
    lastId += 1;
    const id = lastId;
    const timer = { dueAt: performance.now() + (Number(ms) || 0) };
    timer.ring = () => {
      timer.dueAt = performance.now() + (Number(ms) || 0);
      if (repeats) arm(timer);
      else timers.delete(id);
      callback(...given);
    };
    timers.set(id, timer);
    arm(timer);
    return id;
  };
  window.setTimeout = (callback, ms, ...given) => add(callback, ms, given, false);
  window.setInterval = (callback, ms, ...given) => add(callback, ms, given, true);
  window.clearTimeout = window.clearInterval = (id) => {
    stop(timers.get(id)?.running);
    timers.delete(id);
  };

  window.passTime = (ms) => {
    aheadMs += ms;
    window.name = String(aheadMs);
    for (const timer of [...timers.values()].sort((a, b) => a.dueAt - b.dueAt)) {
      stop(timer.running);
      arm(timer);
    }
    return new Promise((resolve) => start(resolve, 0));
  };
})();
