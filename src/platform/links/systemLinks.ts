import {Linking} from 'react-native';

export interface SystemLinks {
  initialUrl(): Promise<string | null>;
  subscribe(listener: (url: string) => void): void;
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
}

export const systemLinks: SystemLinks = {
  initialUrl: () => Linking.getInitialURL(),
  subscribe(listener) {
    Linking.addEventListener('url', ({url}) => listener(url));
  },
  open: url => Linking.openURL(url),
  canOpen: url => Linking.canOpenURL(url),
};
