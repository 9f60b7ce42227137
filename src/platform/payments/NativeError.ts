/** What a wallet's module rejects with. */
export interface ModuleFailure {
  readonly code?: string;
  readonly message?: string;
  readonly userInfo?: unknown;
  readonly domain?: string;
  readonly nativeStackIOS?: unknown;
  readonly nativeStackAndroid?: unknown;
}

/** A wallet's failure; `code` tells whether the customer cancelled. */
export class NativeError extends Error {
  override readonly name = 'NativeError';
  readonly code?: string;
  readonly userInfo?: unknown;
  readonly domain?: string;
  readonly nativeStack?: unknown;

  constructor({
    code,
    message,
    userInfo,
    domain,
    nativeStackIOS,
    nativeStackAndroid,
  }: ModuleFailure) {
    super(message);
    this.code = code;
    this.userInfo = userInfo;
    this.domain = domain;
    this.nativeStack = nativeStackIOS ?? nativeStackAndroid;
  }
}
