import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { getProfile } from '@/services/session/requests';
import { getSession } from '@/services/session/sessionSlice';
import { useSession } from '@/services/session/useSession';
import { store } from '@/store/handle';
import { DevButton, DevCard, DevHeading, DevValue } from './DevCard';
import { toMaskedText } from './maskTokens';
import { useTokenPlaces } from './useTokenPlaces';

const showProfile = async (customerId: number | null) => {
  if (!customerId) return;
  try {
    const profile = await getProfile(customerId);
    if (getSession(store.getState()).customerId === customerId) {
      showSystemAlert('Profile', toMaskedText(profile));
    }
  } catch {
    // There is no profile to show.
  }
};

/** Shows developers which sign-in tokens the app and its web pages hold, never the tokens themselves. */
export const AuthInspector = () => {
  const formatMessage = useFormatMessage();
  const { bookingEngineDomain, journeyPlannerDomain } = useConfig();
  const { customerId, email } = useSession();
  const { stored, bookingEngine, journeyPlanner, clear } = useTokenPlaces(customerId);
  const places = [
    { id: 'stored', label: 'Device storage:', tokens: stored },
    { id: 'bookingEngine', label: `${bookingEngineDomain}:`, tokens: bookingEngine },
    { id: 'journeyPlanner', label: `${journeyPlannerDomain}:`, tokens: journeyPlanner },
  ];

  return (
    <DevCard
      title={formatMessage('settingsScreen.authInspector.title')}
      subtitle={formatMessage('settingsScreen.authInspector.subTitle')}
    >
      <DevHeading text="Customer" />
      <DevValue label="ID:" value={customerId} />
      <DevValue label="Email:" value={email} />
      <DevHeading text="Access token" />
      {places.map(({ id, label, tokens }) => (
        <DevValue key={id} label={label} value={tokens.accessToken} />
      ))}
      <DevHeading text="Refresh token" />
      {places.map(({ id, label, tokens }) => (
        <DevValue key={id} label={label} value={tokens.refreshToken} />
      ))}
      <DevButton label="Clear cookies" onPress={clear} />
      <DevButton label="Fetch profile" onPress={() => showProfile(customerId)} />
    </DevCard>
  );
};
