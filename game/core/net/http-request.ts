import { getJson } from '../../../host/http';
import { BaseModule } from '../base-module';

/** How the backend's client asks its server. */
export class HttpRequest extends BaseModule {
  readonly get = getJson;
}
