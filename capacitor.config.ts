import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  // The standalone wallet app needs others, or it takes the place of the bank's app on a phone.
  appId: 'com.velora.app',
  appName: 'Velora',
  webDir: 'dist/velora/browser',
  plugins: {
    // The app hides it once its first page stands.
    SplashScreen: { launchAutoHide: false },
    // Android draws the page beneath its bars. "LIGHT" names the ground of the navigation buttons: the
    // page is white there, whatever the phone's own theme.
    SystemBars: { initialViewportFitValueHint: 'cover', style: 'LIGHT' },
    // For the status bar. iOS goes back to these when the in-app browser closes.
    StatusBar: { overlaysWebView: false, style: 'DARK', backgroundColor: '#FF6600' },
  },
};

export default config;
