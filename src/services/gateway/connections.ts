export interface AuthTokens {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** As the back end writes it. */
  readonly expires: string | null;
}

/** What the gateway needs to know of the rest of the app, and whom it tells what it learns. */
export interface GatewayConnections {
  /** Milliseconds; nothing or 0 leaves the build's own. */
  getTimeout: () => number | undefined;
  getAccessToken: () => Promise<string | null>;
  getRefreshToken: () => Promise<string | null>;
  getTraceToken: () => Promise<string>;
  /** Stays the same until the customer signs out. */
  getSignIn: () => number;
  /** The next read of a token must already see these. */
  onTokensRefreshed: (tokens: AuthTokens) => void;
  /** The back end no longer takes the refresh token: the sign-in is over. */
  onRefreshRefused: () => Promise<void>;
  /** A request ran out of time or lost its connection, and the internet was asked. */
  setNetworkReachable: (isReachable: boolean) => void;
  /** Nothing speaks against the internet being reachable: the back end answered, for example. */
  resumeNetworkReachable: () => void;
}

/** Until start-up connects the gateway, requests go out as a guest's. */
export const connections: GatewayConnections = {
  getTimeout: () => undefined,
  getAccessToken: async () => null,
  getRefreshToken: async () => null,
  getTraceToken: async () => '',
  getSignIn: () => 0,
  onTokensRefreshed: () => {},
  onRefreshRefused: async () => {},
  setNetworkReachable: () => {},
  resumeNetworkReachable: () => {},
};

export const connectGateway = (given: Partial<GatewayConnections>) => {
  Object.assign(connections, given);
};
