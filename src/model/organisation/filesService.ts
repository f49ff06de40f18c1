/*
 * Makes the endpoint that answers with an attachment's URL callable as getDownloadPath.
 */
import { operation } from '@/http/service';
import { fileEndpoints } from './endpoints';

export const filesService = { getDownloadPath: operation(fileEndpoints.getAttachmentUrl) };
