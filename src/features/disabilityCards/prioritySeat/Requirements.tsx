import { View } from 'react-native';
import { BodyText } from '@/components/text/presets';
import { QuestionCircle } from '@/theme/icons/alerts';
import { Circle } from '@/theme/icons/controls';
import { styled } from '@/theme/styled';

interface RequirementsProps {
  /** The photo, the proof of address and the proof of eligibility. */
  texts: readonly [string, string, string];
  /** Explains which proofs will do. */
  onExplain: () => void;
}

/** What an application needs. */
export const Requirements = ({ texts, onExplain }: RequirementsProps) => {
  const [photo, ...proofs] = texts;
  return (
    <View>
      <Requirement text={photo} />
      {proofs.map((proof) => (
        <Requirement key={proof} text={proof} onPress={onExplain} />
      ))}
    </View>
  );
};

const Requirement = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Row role={onPress && 'link'} aria-label={text} disabled={!onPress} onPress={onPress}>
    <Bullet width={6} height={6} />
    <Words $isLink={Boolean(onPress)}>{text}</Words>
    {onPress && <QuestionMark width={24} height={24} />}
  </Row>
);

const Row = styled.Pressable(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: theme.margins.sm,
  minHeight: 44,
  paddingVertical: theme.paddings.xs,
}));

const Bullet = styled(Circle)(({ theme }) => ({ color: theme.semantic.icon.secondary }));

const Words = styled(BodyText)<{ $isLink: boolean }>(({ theme, $isLink }) => ({
  flexShrink: 1,
  ...($isLink && { color: theme.semantic.text.title, textDecorationLine: 'underline' }),
}));

const QuestionMark = styled(QuestionCircle)(({ theme }) => ({
  color: theme.semantic.icon.secondary,
}));
