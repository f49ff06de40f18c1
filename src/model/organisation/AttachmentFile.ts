export class AttachmentFile {
  toBeDeleted = false;

  constructor(
    public name: string,
    public file?: { name?: string; size?: number; type?: string },
    /** Absent until the service has stored the file. */
    public id?: string,
    public fullPath?: string,
  ) {}

  get isUploaded(): boolean {
    return this.id != null;
  }
}
