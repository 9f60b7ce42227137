import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { CreateTabNavigator } from './tabNavigator';

export const createTabNavigator: CreateTabNavigator = createBottomTabNavigator;
