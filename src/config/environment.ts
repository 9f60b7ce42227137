import type { AppTenants } from './tenants';

type Keys = typeof import('../../configs/keys');
type KeyOfKind<Kind> = {
  [Key in keyof Keys]: Keys[Key] extends Kind ? Key : never;
}[keyof Keys];

/** The settings in a build's environment file; all values are texts. */
export type Environment = Readonly<
  Record<KeyOfKind<'required'>, string> &
    Partial<Record<KeyOfKind<'optional' | 'switch'>, string>> & {
      APP_TENANT: AppTenants;
      /** Such as "3.0.17". */
      APP_VERSION: string;
    }
>;
