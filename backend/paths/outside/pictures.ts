import { crc32, deflateSync } from 'node:zlib';
import type { Family } from '../../http';
import { numberFrom } from '../../world/timetable/serviceDay';

const PATH = '/outside/pictures';
const WIDTH = 300;
const HEIGHT = 200;

/** A made-up picture, always the same for a name. */
export const pictureAddress = (origin: string, name: string) =>
  `${origin}${PATH}/${encodeURIComponent(name)}.png`;

const chunk = (type: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(type), data]);
  const [length, check] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  check.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, check]);
};

/** Hills below an evening sky. */
const draw = (name: string) => {
  const seed = numberFrom(name);
  const rows = Buffer.alloc(HEIGHT * (1 + WIDTH * 3));
  for (let y = 0; y < HEIGHT; y += 1) {
    for (let x = 0; x < WIDTH; x += 1) {
      const hill = 130 + 25 * Math.sin(x / 45 + seed) + 12 * Math.sin(x / 17 + seed / 7);
      const colour =
        y > hill
          ? [50 + (seed % 40), 110 + (seed % 50), 80]
          : [120 + y / 2, 160 + y / 4, 230 - y / 2 + (seed % 20)];
      rows.set(colour, y * (1 + WIDTH * 3) + 1 + x * 3);
    }
  }
  const size = Buffer.alloc(13);
  size.writeUInt32BE(WIDTH, 0);
  size.writeUInt32BE(HEIGHT, 4);
  // Eight bits for each of red, green and blue.
  size.set([8, 2], 8);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  const parts = [chunk('IHDR', size), chunk('IDAT', deflateSync(rows)), chunk('IEND', Buffer.of())];
  return Buffer.concat([signature, ...parts]);
};

export const pictures: Family = (api) => {
  api.get(`${PATH}/:name`, (c) =>
    c.body(new Uint8Array(draw(c.req.param('name'))), 200, { 'content-type': 'image/png' }),
  );
};
