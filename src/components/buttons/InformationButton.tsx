import { TouchableOpacity } from 'react-native';
import { BaseText } from '@/components/text/BaseText';
import { styled } from '@/theme/styled';

type InformationButtonProps = {
  title: string;
  /** Shown before the link, such as "Don't have an account?" */
  informationText?: string;
  onPress?: () => void;
  disabled?: boolean;
  testId?: string;
  titleAlign?: 'left' | 'center' | 'right';
};

export const InformationButton = ({
  title,
  informationText,
  onPress,
  disabled,
  testId,
  titleAlign = 'left',
}: InformationButtonProps) => (
  <Row>
    {informationText && <Information aria-hidden>{informationText}</Information>}
    <Link
      accessibilityRole="link"
      accessibilityLabel={informationText ? `${informationText} ,${title}` : title}
      hitSlop={10}
      onPress={onPress}
      disabled={disabled}
      testID={testId}
    >
      <Title $align={titleAlign} $isDisabled={disabled}>
        {title}
      </Title>
    </Link>
  </Row>
);

const Row = styled.View({ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' });

const Information = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: 18,
  marginRight: 6,
}));

const Link = styled(TouchableOpacity)({ flexShrink: 1 });

interface TitleProps {
  $align: 'left' | 'center' | 'right';
  $isDisabled?: boolean;
}

const Title = styled(BaseText)<TitleProps>(({ theme, $align, $isDisabled }) => ({
  color: $isDisabled ? theme.semantic.text.disabled : theme.semantic.text.title,
  fontSize: 18,
  fontWeight: 600,
  textAlign: $align,
}));
