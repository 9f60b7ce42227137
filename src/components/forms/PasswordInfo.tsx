import { PasswordConstraints } from '@/config/forms';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { styled } from '@/theme/styled';
import { PasswordConstraint } from './PasswordConstraint';

export type PasswordValidation = {
  minSize: boolean;
  oneUppercase: boolean;
  oneDigit: boolean;
  oneLowercase: boolean;
};

const rows = [
  [
    { name: 'characters', count: PasswordConstraints.MIN_CHARACTERS, rule: 'minSize' },
    { name: 'uppercase', count: PasswordConstraints.MIN_UPPERCASE, rule: 'oneUppercase' },
  ],
  [
    { name: 'digit', count: PasswordConstraints.MIN_DIGITS, rule: 'oneDigit' },
    { name: 'lowercase', count: PasswordConstraints.MIN_LOWERCASE, rule: 'oneLowercase' },
  ],
] as const;

export const PasswordInfo = ({
  passwordValidation,
}: {
  passwordValidation: PasswordValidation;
}) => {
  const formatMessage = useFormatMessage();
  return rows.map((row) => (
    <Row key={row[0].name}>
      {row.map(({ name, count, rule }) => (
        <PasswordConstraint
          key={name}
          title={formatMessage(`forms.input.password.validation.${name}`, { count })}
          accessibilityLabel={formatMessage(`forms.input.password.validation.${name}.sr`, {
            count,
          })}
          isValid={passwordValidation[rule]}
        />
      ))}
    </Row>
  ));
};

const Row = styled.View(({ theme }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: theme.paddings.sm,
  marginBottom: theme.margins.xs,
}));
