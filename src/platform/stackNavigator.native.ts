import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { CreateStackNavigator } from './stackNavigator';

export const createStackNavigator: CreateStackNavigator = createNativeStackNavigator;
