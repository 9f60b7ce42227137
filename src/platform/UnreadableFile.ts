/** The phone no longer has a file that the customer picked, or does not hand it out. */
export class UnreadableFile extends Error {
  override readonly name = 'UnreadableFile';
}
