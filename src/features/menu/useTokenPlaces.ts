import { useEffect, useRef, useState } from 'react';
import { useConfig } from '@/config/Config';
import { getAuthAccessToken, getAuthRefreshToken } from '@/services/session/authTokens';
import { clearAuthTokens, makeUrlFromDomain } from '@/services/session/tokens';
import { getCookieTokens } from '@/services/webView/cookies';
import { maskToken } from './maskTokens';

interface Tokens {
  readonly accessToken?: string | null;
  readonly refreshToken?: string | null;
}

const none: Tokens = {};
const cleared: Tokens = { accessToken: 'CLEARED', refreshToken: 'CLEARED' };

const mask = ({ accessToken, refreshToken }: Tokens): Tokens => ({
  accessToken: maskToken(accessToken),
  refreshToken: maskToken(refreshToken),
});

const readStored = async (): Promise<Tokens> => ({
  accessToken: await getAuthAccessToken(),
  refreshToken: await getAuthRefreshToken(),
});

/** The masked tokens of the app and of the web pages' cookies, read anew for each customer. */
export const useTokenPlaces = (customerId: number | null) => {
  const { bookingEngineDomain, journeyPlannerDomain } = useConfig();
  const [stored, setStored] = useState(none);
  const [bookingEngine, setBookingEngine] = useState(none);
  const [journeyPlanner, setJourneyPlanner] = useState(none);
  const latestReading = useRef({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other tokens
  useEffect(() => {
    const own = {};
    latestReading.current = own;
    const show = (reading: Promise<Tokens>, set: (tokens: Tokens) => void) =>
      reading.then((tokens) => latestReading.current === own && set(mask(tokens))).catch(() => {});
    show(readStored(), setStored);
    show(getCookieTokens(makeUrlFromDomain(bookingEngineDomain)), setBookingEngine);
    show(getCookieTokens(makeUrlFromDomain(journeyPlannerDomain)), setJourneyPlanner);
    return () => {
      latestReading.current = {};
    };
  }, [customerId, bookingEngineDomain, journeyPlannerDomain]);

  /** Signs out the web pages and deletes the tokens. The app keeps the customer signed in. */
  const clear = async () => {
    try {
      await clearAuthTokens();
      // What was read before must not show again.
      latestReading.current = {};
      setBookingEngine(cleared);
      setJourneyPlanner(cleared);
    } catch {
      // The cookies are still there, and so is what the screen shows of them.
    }
  };

  return { stored, bookingEngine, journeyPlanner, clear };
};
