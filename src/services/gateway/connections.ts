export interface AuthTokens {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** In the back end's date format. */
  readonly expires: string | null;
}

/** What the gateway needs of the session and the store, which need the gateway themselves. */
export interface GatewayConnections {
  /** In milliseconds. Undefined or 0 means the build's default. */
  getTimeout: () => number | undefined;
  getAccessToken: () => Promise<string | null>;
  getRefreshToken: () => Promise<string | null>;
  getTraceToken: () => Promise<string>;
  /** A number that changes when the customer signs out. */
  getSignIn: () => number;
  /** Must make the new tokens available to the next read immediately. */
  onTokensRefreshed: (tokens: AuthTokens) => void;
  /** Called when the back end refuses the refresh token, which ends the session. */
  onRefreshRefused: () => Promise<void>;
}

/** Until start-up sets the connections, requests are sent as a guest's. */
export const connections: GatewayConnections = {
  getTimeout: () => undefined,
  getAccessToken: async () => null,
  getRefreshToken: async () => null,
  getTraceToken: async () => '',
  getSignIn: () => 0,
  onTokensRefreshed: () => {},
  onRefreshRefused: async () => {},
};

export const connectGateway = (given: Partial<GatewayConnections>) => {
  Object.assign(connections, given);
};
