/** Every run begins on the same morning, a Wednesday with many trains. */
const shift = Date.parse('2026-07-01T10:00:00+01:00') - Date.now();
const realNow = Date.now;
Date.now = () => realNow() + shift;
globalThis.Date = new Proxy(Date, {
  construct: (target, parts, newTarget) =>
    Reflect.construct(target, parts.length > 0 ? parts : [Date.now()], newTarget),
});
