import { randomUUID } from 'node:crypto';
import { type Clock, timeText } from './clock';

export type TokenPair = { accessToken: string; refreshToken: string; expires: string };

/** The customers' tokens. New tokens do not end earlier ones. */
export class Tokens {
  /** How long new access tokens are valid, in milliseconds. */
  lifetime = 60 * 60 * 1000;
  private readonly accessTokens = new Map<string, { customerId: number; expires: number }>();
  private readonly refreshTokens = new Map<string, number>();

  constructor(private readonly clock: Clock) {}

  issue(customerId: number): TokenPair {
    const accessToken = `access-${randomUUID()}`;
    const refreshToken = `refresh-${randomUUID()}`;
    const expires = +this.clock.now() + this.lifetime;
    this.accessTokens.set(accessToken, { customerId, expires });
    this.refreshTokens.set(refreshToken, customerId);
    return { accessToken, refreshToken, expires: timeText(expires) };
  }

  /** Returns undefined for an unknown or expired token. */
  customerIdOf(accessToken: string) {
    const found = this.accessTokens.get(accessToken);
    return found && found.expires > +this.clock.now() ? found.customerId : undefined;
  }

  refresh(refreshToken: string) {
    const customerId = this.refreshTokens.get(refreshToken);
    return customerId === undefined ? undefined : this.issue(customerId);
  }

  /** The next signed-in request gets 401; a refresh mends it. */
  expireAccessTokens() {
    this.accessTokens.clear();
  }

  /** The next refresh gets 401, which signs the customer out. */
  expireRefreshTokens() {
    this.refreshTokens.clear();
  }

  /** Everybody has to sign in again. */
  expireSignIns() {
    this.expireAccessTokens();
    this.expireRefreshTokens();
  }
}
