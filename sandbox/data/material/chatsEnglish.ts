/**
 * In the same format as `chatsGerman`. The German company has English customers too, so each talk names the labels that
 * fit in either company.
 */
export const chatsEnglish = `
= Delivery window | Delivery, Appointment, Lieferung
< Hi there, any news on {order}? We ordered {the} back in {month}.
> Hi {fn}! Good timing: {the} left the workshop this morning. Would {day} between {slot} suit you?
< {day} works. Heads up, there's no lift and we're on the third floor
> Thanks for the warning 😅 Two of us will come, with straps.
< [react 🙏] You're stars. See you then!

= Damaged corner | Damage, Urgent, Reklamation, Dringend | wood
< {The} arrived today but one corner is crushed
< [photo] See top left
> Oh no, I'm sorry about that! Was the box damaged as well?
< Yes, looks like it was dropped
# Carrier damage, claim opened. @{colleague} can we send the panel from the {order} spare stock?
> We'll replace the panel free of charge and claim it from the carrier. You don't need to do anything except keep the box until {day}.
< That was painless. Thank you!

= Swatches | Quote, Angebot
< Could I get a few fabric samples before I decide? Thinking {fabric} or {fabric2}
> Of course! {fabric} hides more, {fabric2} feels softer. Where shall I post them?
< {street}, {town} please
> In the post this afternoon.
< [days 3][photo] They're here and the cat has already chosen {fabric2}
> [react 😂] Cats are our toughest quality inspectors. Want me to hold that colour for you?

= Invoice | Invoice, Rechnung
< Hello, could you resend the invoice for {order}? My accountant is chasing me
> [pdf Invoice_{order}.pdf] Here you go! Let me know if it needs a company name on it.
< It does actually: {ln} Studio Ltd
> Updated, the new one will reach you by e-mail within the hour.

= Voice note | Delivery, Lieferung
< [voice Hi, it's {fn} here. I'm stuck at work and won't make it home before four. Could the driver do the other stops first? Thanks so much.]
> Hi {fn}, I've spoken to the driver and swapped the route. You're now last, around {four thirty|quarter to five|five}.
< Brilliant, thank you!!
> No problem at all. He'll ring when he's ten minutes away.

= Oak care | Ersatzteil
< How do I get a ring mark off an oiled table?
> A light rub with fine abrasive along the grain, then a thin coat of oil. There's a two-minute film here: https://tannhof-living.example/care/oak
< Any oil? I've got olive oil 🙈
> Please keep that for the salad! Hardwax oil is the one. I can pop a small tin in the post.
< Yes please!

= Showroom visit | Appointment, Termin | soft
< Are you open on Sunday?
> We are, 11 to 5. Anything you'd like to see? I can have it set up.
< {The} in {fabric}, if that's possible
> It'll be by the window. Ask for {colleague}.
< Lovely, we'll be there around two

= Late delivery | Urgent, Damage, Reklamation
< This is the third time the date has moved. I've taken two days off work for nothing. What is going on?
> You have every right to be cross, {fn}. I'm ringing the depot now and will be back to you before {noon|one|two}.
# Depot lost the booking twice. Please approve free delivery plus 10 % off. @{colleague}
> It's on the van for {day}, first stop, 8 am. I have refunded the delivery charge and taken 10 % off the order.
< OK. I appreciate a straight answer for once
< [days 2] It's here, and it's gorgeous. All forgiven

= Will it fit | Quote, Angebot
< Will {the} fit through a 76 cm door?
> It will without the legs: 72 cm at its widest. How about the stairs?
< [photo] Victorian terrace, so… tight
> We've seen worse! We'll bring it in two parts and put it together upstairs.

= Return | Invoice, Rechnung | soft
< I'd like to return {the}. It's lovely but far too big for the room, my fault entirely
> It happens to the best of us. You have {nine|six|twelve} days left. Would the smaller version help? It's 34 cm shorter.
< Ooh. Same fabric?
> Same fabric, and {£180|£140|£210} back to you.
< Done! Let's swap

= Thank you | Lob
< Just wanted to say the two lads who delivered were fantastic. They even took the old sofa down to my neighbour
> [react ❤️] That's made our morning, {fn}! I'll read it out at the team meeting.
< [photo] And it looks like this now
> Straight out of a magazine! May we share it?
< Of course, tag me 😊

= Booking confirmation | Appointment, Delivery, Termin
> [buttons Yes, that works|Another day] Hi {fn}, your delivery is planned for {day} between {slot}. Will someone be home?
< [quick Yes, that works] Yes, that works
> Great! The driver will ring half an hour ahead.
< The bell's broken, please knock loudly

= Ad enquiry | Quote, Angebot
< [ad] Hi, I saw your ad. Is the offer still on?
> It is, until the end of the month: the Halden sofa with a footstool for £1,690.
< And delivery to {town}?
> Included. Shall I send you the colours?
< Yes! Nothing too beige please, my husband would disappear into it

= Spare part | Ersatzteil
< We've lost one of the shelf pins in the move. Can you buy them singly?
> You can't, but I can drop a bag of eight in an envelope for nothing. Same address?
< We moved 😄 {street}, {town} now
> New address saved. Enjoy the new place!

= Trade discount | Trade, Geschäftskunde
< Hello, I run a small interiors studio. Do you offer trade terms?
> We do: 15 % from the first order, 20 % above £10,000 a year. I only need your company number.
< Sending it by e-mail now. First project is a café with 24 chairs
> [pdf Trade_terms.pdf] Exciting! Here are the terms, and {colleague} will look after you.

= Assembly question |
< Step 9 of the instructions. Which way round does the bracket go?
> Long side against the wall, the two small holes facing up.
< I have one screw left over. Should I worry?
> That's the spare, we always add one. Sleep well!
< Phew

= Colour change | Quote, Angebot
< Is it too late to change {order} from {fabric} to {fabric2}?
> You're in luck, cutting starts tomorrow. Changed! Same price, same date.
< You've saved a marriage
> All part of the service 😄

= Wine | Ersatzteil
< Red wine. White armchair. Help
> Dab, don't rub! Kitchen paper, then sparkling water, then dab again. Send me a photo after.
< [photo] After round two
> You've nearly got it. Our foam cleaner does the rest, I can post one today.
< Please. And perhaps a darker armchair

= Missing parcel | Delivery, Lieferung
< Tracking says delivered but there's nothing here
> Let me check with the driver. Could it be with a neighbour?
< I've asked both sides. No luck
> Found it: signed for at number 46 instead of 64. We'll collect it and bring it over by six.
< Ha, typical. Thanks for sorting it

= Discount code | Invoice, Rechnung
< The code WELCOME10 isn't working at the checkout
> It expired on Sunday, but I've just given you a fresh one: HELLO-{order}
< That worked, cheers!

= Bench engraving | Quote, Angebot
< Can you engrave a garden bench? It's for my dad's retirement
> We can, up to 40 characters. What would you like on it?
< "Reserved for Grandad. No meetings."
> That's the best one we've had this year. It'll be ready by {date}.

= Old sofa | Delivery, Lieferung
< Do you take the old sofa away?
> We do, for £45. It goes to a charity that repairs them.
< Perfect, please add it to {order}
> Added. Just have it empty, we once found a tortoise.
< 😂 no tortoise here

= Campaign larch | Quote, Angebot
> [auto CAMPAIGN|New collection][header IMAGE][buttons See the collection] Hi {fn}, our new garden range in larch has arrived 🌿 Order before {day} and the footstool is on us.
< Does larch need oiling every year?
> Only if you want to keep the honey colour. Left alone it turns a soft silver.
< Silver it is. Two chairs please

= Quick thanks | Lob
< All sorted now, thanks for your patience with me!
> Any time, {fn}. Enjoy your weekend.

= Cancel | Invoice, Rechnung
< Can I still cancel {order}? Our landlord just gave us notice
> I'm sorry to hear that. Yes, nothing has been cut yet. Refund in full, three to five days.
< That's one worry less. Thank you
> Good luck with the search. We'll be here when you've found somewhere.

= Rug size | Quote, Angebot | soft
< What size rug would you put under {the}?
> At least 200 × 300, so that the front legs stand on it.
< [photo] This is the room
> Then go 240 × 340, you've got the space. We have two in the showroom that would suit that floor.
`;
