import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'com.velora.app',
  appName: 'Velora',
  webDir: 'dist/velora/browser',
  plugins: {
    // The app hides it once its first page stands.
    SplashScreen: { launchAutoHide: false },
  },
};

export default config;
