import { Text } from 'react-native';
import { useConfig } from '@/config/Config';

export const App = () => <Text>{useConfig().appDisplayName}</Text>;
