import { View } from 'react-native';

/** An empty gap between what stands above and below. */
export const Spacer = ({ height = 16 }: { height?: number }) => <View style={{ height }} />;
