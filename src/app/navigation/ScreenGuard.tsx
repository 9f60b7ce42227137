import { useNavigation } from '@react-navigation/native';
import { Component, type PropsWithChildren } from 'react';
import { ScreenError } from '@/components/status/ScreenError';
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
export class ScreenGuard extends Component<PropsWithChildren, { isBroken: boolean }> {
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

/** What a navigator draws around each of its screens. */
export const guardScreen = ({ children }: PropsWithChildren) => (
  <ScreenGuard>{children}</ScreenGuard>
);
