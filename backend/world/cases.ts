export type SentFile = { readonly type: string; readonly bytes: Uint8Array<ArrayBuffer> };

type Case = { readonly id: string; readonly details: unknown; readonly files: SentFile[] };

/** What passengers have reported or applied for by a form; staff would look after it. */
export class Cases {
  private readonly opened: Case[] = [];

  constructor(private readonly newId: () => number) {}

  get all(): readonly Case[] {
    return this.opened;
  }

  /** The answer to such a form names the new case: `{ webformResult: { caseSysid: id } }`. */
  open(details: unknown) {
    const made: Case = { id: `${this.newId()}`, details, files: [] };
    this.opened.push(made);
    return made;
  }

  find(id: string | undefined) {
    return this.opened.find((one) => one.id === id);
  }
}
