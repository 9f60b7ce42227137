import type { ComponentPropsWithRef, ReactNode } from 'react';
import { View } from 'react-native';
import type { TypeScaleKey } from '@/components/text/typesScale';
import { useIsCramped } from '@/components/text/useIsCramped';
import { VariantText, type VariantTextProps } from '@/components/text/VariantText';
import { styled } from '@/theme/styled';

type ViewProps = ComponentPropsWithRef<typeof View>;
type KeyValueListItemProps = Omit<ViewProps, 'children'> & {
  property?: string;
  value?: string;
  /** A text without a variant is not rendered. */
  propertyVariant?: TypeScaleKey;
  valueVariant?: TypeScaleKey;
  propertyColor?: string;
  valueColor?: string;
  propertyExtraProps?: Partial<VariantTextProps>;
  valueExtraProps?: Partial<VariantTextProps>;
  /** For the two views around the texts. */
  rowExtraProps?: ViewProps;
  renderProperty?: () => ReactNode;
  renderValue?: () => ReactNode;
  backgroundColor?: string;
  height?: number;
  valueTestID?: string;
};

const distribute = (hasProperty: boolean, hasValue: boolean, hasRenderedValue: boolean) => {
  if (hasProperty) return hasValue || hasRenderedValue ? 'space-between' : 'flex-start';
  return hasValue ? 'flex-end' : 'space-between';
};

export const KeyValueListItem = ({
  property,
  value,
  propertyVariant,
  valueVariant,
  propertyColor,
  valueColor,
  propertyExtraProps,
  valueExtraProps,
  rowExtraProps,
  renderProperty,
  renderValue,
  backgroundColor = 'transparent',
  height,
  valueTestID,
  ...others
}: KeyValueListItemProps) => {
  const isCramped = useIsCramped();
  return (
    <Row
      $justify={distribute(!!property, !!value, !!renderValue)}
      $background={backgroundColor}
      $height={height}
      $isStacked={isCramped}
      {...others}
    >
      {property && propertyVariant && (
        <Property $isStacked={isCramped} {...rowExtraProps}>
          <VariantText variant={propertyVariant} color={propertyColor} {...propertyExtraProps}>
            {property}
          </VariantText>
        </Property>
      )}
      {renderProperty?.()}
      {value && valueVariant && (
        <Value {...rowExtraProps}>
          <ValueText
            variant={valueVariant}
            color={valueColor}
            testID={valueTestID}
            {...valueExtraProps}
          >
            {value}
          </ValueText>
        </Value>
      )}
      {renderValue?.()}
    </Row>
  );
};

const Row = styled.View<{
  $justify: ReturnType<typeof distribute>;
  $background: string;
  $height?: number;
  $isStacked: boolean;
}>(({ theme, $justify, $background, $height, $isStacked }) => ({
  flexDirection: 'row',
  flexWrap: $isStacked ? 'wrap' : 'nowrap',
  justifyContent: $justify,
  gap: theme.paddings.xs,
  height: $height,
  backgroundColor: $background,
}));

// Keeps words unbroken beside a long value in large text.
const Property = styled(View)<{ $isStacked: boolean }>(({ $isStacked }) => ({
  flexGrow: 1,
  flexShrink: 1,
  flexBasis: $isStacked ? 'auto' : 0,
  minWidth: '45%',
}));

const Value = styled(View)({ flexShrink: 1, marginLeft: 'auto', alignItems: 'flex-end' });

const ValueText = styled(VariantText)({ textAlign: 'right' });
