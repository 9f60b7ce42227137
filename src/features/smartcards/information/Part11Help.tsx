import { View } from 'react-native';
import { BulletPoint } from '@/components/layout/BulletPoint';
import { InformationText } from '@/components/layout/InformationSection';
import { Screen } from '@/components/layout/Screen';
import { useConfig } from '@/config/Config';
import { useFormatMessage } from '@/i18n/useFormatMessage';

const points = [1, 2, 3, 4, 5, 6, 7, 8] as const;
const FAQ_POINT = 8;

/** What to check when a smartcard cannot be read. */
export const Part11Help = () => {
  const formatMessage = useFormatMessage();
  const { smartcardFaqUrl } = useConfig();
  return (
    <Screen
      title={formatMessage('part11HelpScreen.title')}
      titleSRLabel={formatMessage('part11HelpScreen.sr.title')}
    >
      <InformationText>{formatMessage('part11HelpScreen.content')}</InformationText>
      <View>
        {points.map((point) => (
          <BulletPoint key={point} link={point === FAQ_POINT ? smartcardFaqUrl : undefined}>
            {formatMessage(`part11HelpScreen.points.${point}`)}
          </BulletPoint>
        ))}
      </View>
    </Screen>
  );
};
