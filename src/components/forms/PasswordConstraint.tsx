import { BaseText } from '@/components/text/BaseText';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';

type PasswordConstraintProps = {
  title: string;
  accessibilityLabel: string;
  isValid: boolean;
};

export const PasswordConstraint = ({
  title,
  accessibilityLabel,
  isValid,
}: PasswordConstraintProps) => {
  const { icon } = useTheme().semantic;
  return (
    <Row>
      <Tick width={14} height={11} color={isValid ? icon.positive : icon.secondary} />
      <Column>
        <Title role="group" aria-label={accessibilityLabel}>
          {title}
        </Title>
        <Bar aria-hidden $isValid={isValid} />
      </Column>
    </Row>
  );
};

const Row = styled.View({ flex: 1, flexDirection: 'row', alignItems: 'center' });

const Column = styled.View({ flex: 1 });

const Title = styled(BaseText)(({ theme }) => ({
  paddingLeft: theme.paddings.xs,
  color: theme.semantic.text.primary,
  fontSize: 16,
}));

const Bar = styled.View<{ $isValid: boolean }>(({ theme, $isValid }) => ({
  height: 2,
  backgroundColor: $isValid ? theme.semantic.text.positive : theme.semantic.icon.secondary,
}));
