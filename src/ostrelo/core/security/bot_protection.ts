import type { Interceptor } from '#/platform/http';
import { service } from '#/platform/service';

/** Proves to the backend's gate that a person holds the phone. Without such a service, requests pass as they are. */
export const botProtection = service<Interceptor>(() => ({}));
