import { answer, type Family, Refusal } from '../http';
import { readFileBody } from '../pictures';

/** Files that follow a form after it was sent, one by one. */
export const attachments: Family = (api, world) => {
  const paths = [
    '/fault-report/upload-attachment/:caseId',
    '/travel-assist/upload-attachment/:caseId',
  ];
  for (const path of paths) {
    api.post(path, async (c) => {
      const found = world.cases.find(c.req.param('caseId'));
      if (!found) {
        throw new Refusal(404, 'There is no such case.');
      }
      found.files.push(await readFileBody(c));
      return answer(c, {});
    });
  }
};
