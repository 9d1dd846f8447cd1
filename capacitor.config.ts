import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  // The standalone wallet app needs others, or it takes the place of the bank's app on a phone.
  appId: 'com.velora.app',
  appName: 'Velora',
  webDir: 'dist/velora/browser',
  plugins: {
    // The app hides it once its first page stands.
    SplashScreen: { launchAutoHide: false },
    // iOS goes back to these when the in-app browser closes. "DARK" names the ground, not the text.
    StatusBar: { overlaysWebView: false, style: 'DARK', backgroundColor: '#FF6600' },
    // Without it Android's keyboard covers the fields.
    Keyboard: { resizeOnFullScreen: true },
  },
};

export default config;
