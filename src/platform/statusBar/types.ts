import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { StatusBarProps } from 'react-native';

/** Of what the mounted bars ask for, the last word counts. */
export type BarProps = Pick<StatusBarProps, 'barStyle' | 'hidden'>;

/** What a navigator gives to each of its screens. */
export type BarOptions = Pick<NativeStackNavigationOptions, 'statusBarStyle' | 'statusBarHidden'>;
