import { AdditionalInformationSection } from './info/AdditionalInformationSection';
import { ConnectionSection } from './ConnectionSection';
import { ContactSection } from './ContactSection';
import { ProfileHead } from './ProfileHead';
import { ProfileShortcuts } from './ProfileShortcuts';
import { SecuritySection } from './SecuritySection';
import { MemberLocations } from './work/MemberLocations';
import { MemberSkills } from './work/MemberSkills';
import { MemberTeams } from './work/MemberTeams';

/** Who somebody is, how to reach them, and where they work. Each part knows for whom it shows. */
export const MemberProfileTab = () => (
  <>
    <ProfileHead />
    <ProfileShortcuts />
    <ConnectionSection />
    <SecuritySection />
    <ContactSection />
    <AdditionalInformationSection />
    <MemberTeams />
    <MemberSkills />
    <MemberLocations />
  </>
);
