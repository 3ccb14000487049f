/// <reference types="vite/client" />

interface ImportMetaEnv {
  /** The backend's address, on the app's own origin. One that contains "test" turns on the developer's tools. */
  readonly VITE_SERVER_URL: string;
  readonly VITE_APP_VERSION: string;
  readonly VITE_BFF_KEY: string;
}
