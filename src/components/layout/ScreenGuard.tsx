import { useNavigation } from '@react-navigation/native';
import { Component, type PropsWithChildren, useEffect } from 'react';
import { ScreenError } from '@/components/status/ScreenError';
import { holdScreen } from '@/platform/backButton';
import { captureException } from '@/services/telemetry/crashReporting';

const BrokenScreen = ({ onLeave }: { onLeave: () => void }) => {
  const navigation = useNavigation();
  const leave = () => {
    if (navigation.canGoBack()) {
      navigation.goBack();
    }
    onLeave();
  };
  return <ScreenError onClickButton={leave} />;
};

/** A screen that cannot be drawn takes no other with it. Leaving it lets it try again. */
class ScreenGuard extends Component<PropsWithChildren, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  override render() {
    return this.state.isBroken ? (
      <BrokenScreen onLeave={() => this.setState({ isBroken: false })} />
    ) : (
      this.props.children
    );
  }
}

const GuardedScreen = ({ children }: PropsWithChildren) => {
  const navigation = useNavigation();
  useEffect(() => holdScreen(navigation), [navigation]);
  return <ScreenGuard>{children}</ScreenGuard>;
};

/** What every navigator draws around each of its screens. */
export const guardScreen = ({ children }: PropsWithChildren) => (
  <GuardedScreen>{children}</GuardedScreen>
);
