import { configs } from '@/core/configs';
import { error, success } from '../infoUtils/answerHandlers';
import { InfoHttpService } from './InfoHttpService';

/** How the package asks when its host lends it no transport. */
export function ownTransport(baseUrl: string): InfoHttpService {
  const service = new InfoHttpService();
  service.setOptions({ configs, successHandling: (input) => void success(input), errorHandling: error });
  service.setBaseUrl(baseUrl);
  return service;
}
